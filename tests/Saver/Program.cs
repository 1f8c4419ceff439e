using Engine;

// Saves as a game in full swing does, until it is killed. Prints the number of every save that is surely on the disk.
Files.Open(args[0]);
string text = new('x', 100_000);
for (int save = 1; ; save++)
{
    Preferences.SetInt("save", save);
    Preferences.SetText("text", text + save);
    Preferences.Save();
    Loop.Frame();
    if (save % 8 != 0) continue;
    Files.Flush();
    Console.WriteLine(save);
}
