namespace RandomHand;

/// <summary>How a game began and all that was done in it, so that it can be played again.</summary>
sealed record Story(Beginning Beginning, List<Deed> Deeds)
{
    public static Story Read(string file)
    {
        string[] lines = [.. File.ReadLines(file).Where(static line => line.Length > 0 && line[0] != '#')];
        return new(Beginning.Read(lines[0]), [.. lines.Skip(1).Select(Deed.Read)]);
    }

    public void Write(string file, string remark) =>
        File.WriteAllLines(file, ["# " + remark.ReplaceLineEndings(" "), $"{Beginning}", .. Deeds.Select(static deed => $"{deed}")]);
}
