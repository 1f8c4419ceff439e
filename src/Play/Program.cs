using Trovano;

PlayOptions options;
try
{
    options = PlayOptions.Read(args);
}
catch (Exception error) when (error is ArgumentException or FormatException or OverflowException)
{
    Console.Error.WriteLine(error.Message);
    Console.Error.WriteLine(PlayOptions.Help);
    return 2;
}

if (options.Quality is { } quality) Quality.Mode = quality;
if (options.Shots is { } folder) return Shots.Take(folder, options.ShotNames);

Game.Start(new GameOptions
{
    Save = options.Save ?? Files.DefaultFolder(GameInfo.Name),
    Channel = options.Channel,
    Seed = options.Seed,
    Start = options.Start,
    Calendar = options.Headless ? new GameOptions().Calendar : DateTime.UtcNow,
    LocalOffset = options.Headless ? TimeSpan.Zero : DateTimeOffset.Now.Offset,
});
for (float time = 0; options.Headless && time < (options.Seconds ?? 60); time += 1 / 60f) Loop.Frame();
return 0;
