// Measures what no test may assert, since machines differ: "Herd" the rules, "Herd balanced" (or full, cheap) the picture, "Herd ghosts balanced" what rivals add to it.
if (args is ["ghosts", var how]) GhostPicture.Measure(Enum.Parse<QualityMode>(how, ignoreCase: true));
else if (args is [var quality]) HerdPicture.Measure(Enum.Parse<QualityMode>(quality, ignoreCase: true));
else HerdTrack.Measure();
