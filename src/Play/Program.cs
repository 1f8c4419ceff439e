using Engine.Desktop;
using Trovano;

Terminal.Join();
// After a double click nobody sees what the runtime writes when the game fails.
AppDomain.CurrentDomain.UnhandledException += static (_, fault) =>
{
    var cause = (Exception)fault.ExceptionObject;
    // What lies inside of a refused access does not know the file.
    while (cause is not UnauthorizedAccessException && cause.InnerException is { } inner) cause = inner;
    Terminal.Explain(GameInfo.Name, cause.Message);
};
DriverMemory.ShareOneHeap();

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

if (options.WantsHelp)
{
    Console.WriteLine(PlayOptions.Help);
    return 0;
}

if (options.Prepares)
{
    if (Offscreen.IsPossible) Offscreen.ServePhotos();
    Provisions.Make();
    return 0;
}

if (options.Quality is { } quality) Quality.Mode = quality;
if (!options.Headless) Application.SystemLanguage = Computer.Language();
if (options.Shots is { } folder) return Shots.Take(folder, options.ShotNames, options.Size);
if (options.Races is { } lands) return RivalRides.Ride(lands);
if (options.Sheet is { } sheet) return Sheet.Make(sheet, options.ShotNames);

using var claim = options.Folder is { } kept ? FolderClaim.Take(kept, patience: 5) : null;
if (claim is null && options.Folder is not null)
{
    Terminal.Explain(GameInfo.Name, Texts.Format("runsAlready", options.Folder));
    return 3;
}

#if DEVELOPER
DeveloperConsole.Begin();
#endif
Game.ReadAhead();
// Opening a window makes this thread wait for the graphics driver, so the game begins on another one.
var start = Task.Run(Begin);
if (!options.Headless)
{
    Window.RunsUnseen = options.Seconds is not null;
    Window.ReadsInput = !options.Bot;
    Window.Open(GameInfo.Name, options.Size ?? (options.Scenes ? Browser.WindowSize : null));
}
else if ((options.Pictures ?? options.Strips) is not null) Offscreen.ServePhotos();
start.GetAwaiter().GetResult();
var loudspeaker = options.Headless ? null : SoundOutput.Start();

var browser = options.Scenes ? new Browser() : null;
if (options is { Headless: true, Size: var (width, height) }) Screen.Resize(width, height);

var witness = Witness.Call();
var ledger = options.Seconds is not null || options.Report is not null ? new Ledger(witness) : null;
var album = options.Pictures is { } pictures ? new Album(pictures, witness, options.Quality ?? QualityMode.Full) : null;
var strips = options.Strips is { } place ? new Strips(place, witness, options.Quality ?? QualityMode.Full) : null;

if (options.Headless)
    while (!Loop.HasQuit) Frame(1 / 60f);
else
    Window.Run(Frame);
loudspeaker?.Stop();

if (ledger?.Close().ToString() is { } report)
{
    Console.WriteLine(report);
    if (options.Report is { } file) File.WriteAllText(file, report + "\n");
}
if (options.Pictures is not null) Console.WriteLine($"The pictures are in {Path.GetFullPath(options.Pictures)}");
return 0;

void Begin()
{
    if (options.Scenes) return;
    Game.Start(options.ForTheGame());
    if (options.Bot) Bot.Start(options.Seed ?? 1, options.Clumsy / 100f);
}

void Frame(float seconds)
{
    ledger?.BeginFrame();
    Loop.Frame(seconds);
    ledger?.EndFrame();
    album?.Watch();
    strips?.Watch();
    browser?.Watch();
    if (Time.Real >= options.Seconds) Loop.Quit();
}
