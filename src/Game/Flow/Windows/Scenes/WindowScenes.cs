/*
 * Shows a book, a stage and the long test list, each built by one scene method and passed to Show.
 * Purses, marks and clocks return constants, so the counters stand still and the screens look the
 * same each time.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The frames of the full screens with sample content.</summary>
sealed class WindowScenes : Scenes
{
    /// <summary>
    /// Fixed amounts instead of Purse.Coins and Purse.Energy, which would ask the game's managers.
    /// </summary>
    static readonly Purse[] purses = [new("coin", static () => 48_250), new("energy", static () => 14)];

    sealed class Lists : WindowScreen
    {
        public static GameObject Build() => Book<Lists>("homeMissions", Hue.Green, purses, static _ =>
        [
            Pages.Tabs(
                ("zoo", Pages.Sheet("Zoo", Rows("zebra", "lion", "ostrich")), Marks.Count(static () => 3)),
                ("map", Pages.Sheet("Map", Rows("map")), Marks.New(static () => true))),
        ], static _ => Pages.Footer(Kit.Button("Go", Hue.Green, "", style: Theme.Big).Term("play"), Kit.RoundButton("Other", Hue.Pale, "swap")));

        static GameObject Rows(params ReadOnlySpan<string> icons)
        {
            var rows = Kit.Column("Rows", 12).Fill(16, 18, 16, 16);
            // The lion has 47 minutes left, less than an hour, so its clock is red and shows
            // seconds. The others have 2 days and 4 hours and stay plain, so the book shows both
            // states.
            foreach (string icon in icons)
                rows.Add(Kit.ListRow(icon, icon, icon).With(
                    Marks.Clock(icon == "lion" ? static () => 47 * SecondsIn.Minute : static () => 2 * SecondsIn.Day + 4 * SecondsIn.Hour).At(Right, -20)));
            return rows;
        }
    }

    sealed class Light : WindowScreen
    {
        /// <summary>
        /// The model starts at 508, which is 8 below the drawer's upper edge at 516, so that no gap
        /// shows between them.
        /// </summary>
        public static GameObject Build() => Stage<Light>(Hue.Teal, purses, 800, static _ =>
        [
            Film.Of("Animal", 590, static () => AnimalLook.Build("lion", "lion0"), static f => (f.Podium, f.TurnedDegrees) = (Hue.Green, 212))
                .At(Bottom, 0, 508),
        ], static _ => Pages.Drawer(516,
            Kit.Row("Gifts", 14).Wide(Top, -60, 120, 26, 26).With(Pages.Reward("coin", "250"), Pages.Reward("energy", "5")),
            Pages.Footer(Kit.Button("Go", Hue.Green, "", style: Theme.Big).Term("play"))));
    }

    [Scene] void Book() => Show(Lists.Build());
    [Scene] void Stage() => Show(Light.Build());
    [Scene] void LongList() => Show(SwipieTest.Build());
}
