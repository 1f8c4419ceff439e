// Measures what no test may assert, since machines differ: "Crowd" the rules, "Crowd balanced" (or full, cheap) the picture.
if (args is [var quality]) CrowdedPicture.Measure(Enum.Parse<QualityMode>(quality, ignoreCase: true));
else CrowdedTrack.Measure();
