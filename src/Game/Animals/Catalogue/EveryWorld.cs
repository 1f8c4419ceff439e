namespace Trovano;

/// <summary>
/// Checks tables that need a page for each world, in the order of <see cref="Area"/>. Saved numbers of worlds are positions in such a
/// table.
/// </summary>
static class EveryWorld
{
    public static void Require<T>(object book, T[] pages, Func<T, Area> worldOf) where T : notnull
    {
        foreach (var world in Enum.GetValues<Area>().Where(static world => world != Area.None))
        {
            if ((int)world >= pages.Length) throw Content.Wrong(book, "worlds", $"the world \"{world}\" is missing");
            var page = pages[(int)world];
            if (worldOf(page) != world) throw Content.Wrong(page, "area", $"{worldOf(page)} is not world {(int)world}; did you mean \"{world}\"?");
        }
    }
}
