Pod::Spec.new do |s|
  s.name = 'PhoneGaps'
  s.version = '1.0.0'
  s.summary = 'What iOS can do and no library hands to the app'
  s.license = 'UNLICENSED'
  s.author = 'Orvo'
  s.homepage = 'https://orvo.example'
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.source = { git: '' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
