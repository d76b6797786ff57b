/*
 * Loads channels from several atmospheres, selects the first few in advance and lets the user
 * change the selection in a grid. The button at the foot becomes active when enough are selected;
 * it subscribes to them and then hands over to handleInitialRouteAfterSignup. The offer stays as
 * loaded, while the selection is a separate list of the same channels, matched by id. Both the
 * loading and the subscribing go through waitInSignUp.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { refreshUser } from '@/actions/account/refresh-user';
import { getAtmospheres } from '@/api/atmospheres';
import { subscribeToChannel } from '@/api/favorites';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Shade } from '@/components/basics/shade';
import { Text } from '@/components/basics/text/text';
import { AtmosphereCard } from '@/components/cards/channel-card/atmosphere-card';
import { SubmitButton } from '@/components/controls/submit-button';
import { AuthHeader } from '@/components/headers/header/auth-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useOneRun } from '@/hooks/use-one-run';
import { holdsId, uniqueById, withoutId } from '@/models/by-id';
import type { Channel } from '@/models/channel';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getParamsForColumns, hs, MAX_MEMBER_CARD_WIDTH, MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { handleInitialRouteAfterSignup } from './home-after-sign-up';
import { waitInSignUp } from './wait-in-sign-up';
import { ARTCASTS_OF_EACH, ATMOSPHERES } from './preload-pictures';

/**
 * Both the number selected in advance and the least that has to stay selected.
 */
const MIN_ARTCASTS = 3;
/**
 * Used between the cards, at the sides of each row and in the card width; the rows fill the screen
 * only if all of these agree.
 */
const GAP = 20;

async function loadOffer(): Promise<Channel[]> {
  // The atmospheres are requested once the user has been refreshed, and not at all if that
  // rejects.
  const atmospheres = await waitInSignUp(refreshUser().then(() => getAtmospheres(ATMOSPHERES)));
  // Each atmosphere is cut first and duplicates go afterwards, so an artcast found in two
  // atmospheres appears once and the offer may be shorter. The list below needs the unique ids for
  // its keys. Without a result the offer is empty.
  return uniqueById((atmospheres ?? []).flatMap(({ artcasts }) => artcasts.slice(0, ARTCASTS_OF_EACH)));
}

/** Offers a few artcasts to follow before Home. */
export function AtmosphereOnboarding() {
  const [styles, , colors] = useStyles(createStyles);
  const { bottom } = useSafeAreaInsets();
  const { width } = useDebouncedWindowDimensions();
  const navigation = useNavigation();
  const { backButton = false } = useParams('AtmosphereOnboarding');
  const [offer, setOffer] = useState<Channel[]>();
  const [selection, setSelection] = useState<Channel[]>([]);
  const { isRunning: isSaving, run } = useOneRun();

  useEffect(() => {
    void loadOffer().then((artcasts) => {
      setOffer(artcasts);
      // A user can thus go on without choosing. If the offer has fewer, slice takes all of them.
      setSelection(artcasts.slice(0, MIN_ARTCASTS));
    });
  }, []);

  // Undefined means still loading. An empty offer isn't caught here and gets the full screen with
  // its button.
  if (!offer) {
    return (
      <View style={styles.screen}>
        <Loader />
      </View>
    );
  }

  // Matches by id rather than by object, and appends new choices, so the selection keeps the order
  // in which they were made.
  const toggle = (artcast: Channel) =>
    setSelection(holdsId(selection, artcast.id) ? withoutId(selection, artcast.id) : [...selection, artcast]);

  const save = async () => {
    const ids = selection.map(({ id }) => id);
    // Nothing selected can be saved only with an empty offer, and then there is no request to
    // make.
    if (ids.length) await waitInSignUp(subscribeToChannel(undefined, ids));
    // The user may have left during the request; they are then not taken to another screen.
    if (navigation.isFocused()) await handleInitialRouteAfterSignup(navigation);
  };

  const { isWideScreen, numberOfColumns } = getParamsForColumns(width, MAX_MEMBER_CARD_WIDTH);
  const columns = isWideScreen ? numberOfColumns : 2;
  // There is one gap more than columns, counting both sides of the row. At a width of 390 with 2
  // columns that is (390 - 20 * 3) / 2 = 165.
  const cardWidth = (width - GAP * (columns + 1)) / columns;
  // If fewer could be loaded, all of them are enough.
  const isEnough = selection.length >= Math.min(MIN_ARTCASTS, offer.length);
  const texts = translate('buttons');
  // An empty offer counts as enough, as 0 >= min(3, 0), so the button is active and its text
  // promises no saving.
  const saveText = offer.length ? texts.saveAndPlayOnScreen : texts.continue;

  // FlatList can't change numColumns while mounted, so the key creates a new list when the number
  // of columns changes, for example after a rotation. Sticky index 0 is the list header: the title
  // stays in view, and its background covers the cards that scroll beneath it.
  return (
    <View style={styles.screen}>
      <AuthHeader title={translate('screens').signup.title} backButton={backButton} />
      <FlatList
        key={columns}
        data={offer}
        numColumns={columns}
        keyExtractor={({ id }) => String(id)}
        stickyHeaderIndices={[0]}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.grid}
        ListHeaderComponent={
          <View style={styles.header}>
            <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
              {translate('screens.atmosphereOnboarding').title}
            </Text>
          </View>
        }
        renderItem={({ item }) => {
          // Reads the selection of the current render. As renderItem is a new function each time,
          // the list redraws its cards after a toggle without extraData.
          const isSelected = holdsId(selection, item.id);
          return (
            <AtmosphereCard
              data={item}
              cardWidth={cardWidth}
              isSelected={isSelected}
              onSaveButtonPress={toggle}
              hideDescription
              containerStyles={isSelected && styles.selectedCard}
            />
          );
        }}
      />
      <Shade colors={['rgba(0,0,0,0)', '#000000', '#000000']} locations={[0, 0.61, 1]} style={styles.shade} />
      <View style={[styles.footer, { bottom: bottom + 20 }]}>
        <SubmitButton
          title={isEnough ? saveText : texts.select3OrMore}
          isActive={isEnough}
          loading={isSaving}
          onPress={() => void run(save)}
          indicatorColor={colors.black}
          style={[styles.button, isEnough ? styles.activeButton : styles.inactiveButton]}
          titleStyle={styles.buttonTitle}
        />
      </View>
    </View>
  );
}

/**
 * The bottom padding of 200 lets the last row scroll up past the button, which lies over the list
 * together with the shade. The grid's gap separates the rows, and the row's gap the cards within
 * them.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    grid: { gap: GAP, paddingBottom: 200 },
    row: { gap: GAP, paddingHorizontal: GAP },
    header: { alignItems: 'center', paddingVertical: 20, backgroundColor: colors.background },
    title: {
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: hs(30),
      textAlign: 'center',
      fontFamily: FONTS.bold,
      fontSize: hs(28),
      lineHeight: hs(36),
      color: colors.title,
    },
    selectedCard: { borderWidth: 3, borderColor: colors.accentColor },
    shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '30%' },
    footer: {
      position: 'absolute',
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH,
      paddingHorizontal: 20,
    },
    button: { borderRadius: 10 },
    activeButton: { backgroundColor: colors.whiteBackground },
    inactiveButton: { backgroundColor: colors.neutralDark },
    buttonTitle: { textTransform: 'none', color: colors.realBlackText },
  });
