/*
 * Drives the running game with random input and fails at the first step that leaves an error in
 * the log. A seeded Random decides between a press and a jump in time, then how many frames
 * follow, so a row repeats the same rolls. Each step is noted in a short queue, which becomes the
 * failure message together with the first errors.
 */
namespace Game.Tests.Zoo;

/// <summary>A player who presses whatever he sees, lets hours pass, closes the game at any moment and comes back.</summary>
public sealed class AnyOrderTests : FreshGame
{
    const int Steps = 350, Remembered = 20;

    readonly Queue<string> done = [];
    readonly List<Button> buttons = [];

    [Theory]
    [InlineData("zoo", ZooAirshipType.REGULAR, 1)]
    [InlineData("late", ZooAirshipType.OCEAN, 2)]
    [InlineData("late", ZooAirshipType.SPACE, 3)]
    public void Nothing_breaks_in_whatever_order_it_is_done(string start, ZooAirshipType ship, int seed)
    {
        EnterTheZoo(start);
        EconomyManager.Instance.EarnMoney(1_000_000, "test", "");
        AnswerGreetings();
        if (ship != ZooAirshipType.REGULAR) GM.Instance.TransitionZooToZoo(ship);
        var dice = new Random(seed);
        for (int step = 0; step < Steps; step++)
        {
            // Time only jumps in the zoo, at one step in 25; elsewhere && stops before that roll
            // is made.
            Remember(GM.Instance.gameState == GameState.Zoo && dice.Next(25) == 0 ? LetTimePass(dice) : Press(dice));
            Frames(dice.Next(dice.Next(4) == 0 ? 200 : 25));
            Assert.True(Log.Errors == 0, string.Join('\n', [.. done, "", .. Log.FirstErrors]));
        }
    }

    string Press(Random dice)
    {
        buttons.Clear();
        Scene.GetAll(buttons);
        var at = new Vector2(dice.Next(Screen.Width), dice.Next(Screen.Height));
        string what = $"{at}";
        // Two times in three a button is aimed at, but if the one drawn is hidden, the random
        // point stays.
        if (dice.Next(3) > 0 && buttons.Count > 0 && buttons[dice.Next(buttons.Count)] is { Object: { Shown: true } button })
            (at, what) = (MiddleOf(button), $"{button}");
        Tap(at);
        return what;
    }

    static string LetTimePass(Random dice)
    {
        if (dice.Next(3) == 0)
        {
            ComeBack(dice.Next(3));
            TouchToStart();
            return "comes back";
        }
        int minutes = dice.Next(2000);
        Pass(TimeSpan.FromMinutes(minutes));
        return $"{minutes} minutes";
    }

    void Remember(string what)
    {
        // The state is read after the action, so a line shows where the press led.
        done.Enqueue($"{GM.Instance.gameState} {HudState()}: {what}");
        if (done.Count > Remembered) done.Dequeue();
    }
}
