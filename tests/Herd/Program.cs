// Measures what no test may assert, since machines differ: "Herd" the rules, "Herd balanced" (or full, cheap) the picture.
if (args is [var quality]) HerdPicture.Measure(Enum.Parse<QualityMode>(quality, ignoreCase: true));
else HerdTrack.Measure();
