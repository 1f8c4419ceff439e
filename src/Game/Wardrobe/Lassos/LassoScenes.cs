/*
 * Plays the game by itself until a lasso is in the air, once for each look. Thrown puts the
 * helpers into the game, and InFlight then watches the rider, gives him the wanted lasso, pauses
 * at the right moment and calls Found, which sets Seconds to just after it.
 */
namespace Trovano;

/// <summary>Every lasso in the moment when it flies from the rider to the next animal.</summary>
sealed class LassoScenes : GameScenes
{
    static string[] All => LassoLook.All;

    [Scene(ForEach = nameof(All))]
    void Thrown(string id)
    {
        const float atTheLatest = 20, aFewFrames = 0.05f;
        World.Seed(20);
        OpenGame();
        Show(new GameObject("run").And<QuickRun>(static run => run.steedId = "zebra0"));
        Show(new GameObject("finger").And<PlayingFinger>());
        Show(new GameObject("view").And<InFlight>(view => (view.Lasso, view.Found) = (id, () => Seconds = (float)Time.Real + aFewFrames)));
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
        // Stays at 20 unless Found puts an earlier time here.
        Seconds = atTheLatest;
    }

    /// <summary>Stops time when the loop is halfway to the animal.</summary>
    sealed class InFlight : Component
    {
        const float RidesFor = 1.5f, Halfway = 0.095f;

        public string Lasso = "";
        public Action? Found;
        float thrown;

        public override void OnUpdate()
        {
            if (Player.Existing is not { } rider || LassoManager.Existing is not { curLasso: { } held }) return;
            if (held.lassoData!.id != Lasso) PlayerCustomizer.Instance.SwitchToLasso(Lasso);
            // Any frame that isn't part of the landing sets this back to 0, so only one unbroken
            // throw counts. With steps of 0.02 the fifth frame reaches 0.1 and passes Halfway.
            thrown = rider.state == PlayerState.landing && rider.runTimer > RidesFor ? thrown + Time.Step : 0;
            if (thrown < Halfway) return;
            TimeManager.Instance.Pause();
            Found?.Invoke();
            Enabled = false;
        }
    }
}
