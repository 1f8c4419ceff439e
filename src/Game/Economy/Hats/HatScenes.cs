/*
 * Sets up scenes that show the hat collection in pages of 24, and one that plays the winning of a
 * hat in the real game. Shelf dresses one rider for each hat and places him on a stand. NewHat
 * builds the game scene and adds a Winner, which waits for the zoo before it awards the hat.
 */
namespace Trovano;

/// <summary>The whole collection, page by page.</summary>
sealed class HatScenes : Scenes
{
    /// <summary>
    /// Six across and 24 to a page make four rows, which must match the four steps of the stand.
    /// </summary>
    const int Across = 6, Page = 24;

    [Scene] void HatsFirstPage() => Shelf(0);
    [Scene] void HatsSecondPage() => Shelf(1);
    [Scene] void HatsThirdPage() => Shelf(2);
    [Scene] void HatsFourthPage() => Shelf(3);
    [Scene] void HatsFifthPage() => Shelf(4);
    [Scene] void HatsSixthPage() => Shelf(5);

    [Scene]
    void NewHat()
    {
        Camera.Object.On = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("winner").And<Winner>());
        Seconds = 10.5f;
    }

    /// <summary>Wins a hat as soon as he is in the zoo.</summary>
    sealed class Winner : Component
    {
        /// <summary>
        /// The zoo's animation can stay in the same state for many frames, so this keeps the hat
        /// from being awarded again.
        /// </summary>
        bool hasWon;

        public override void OnUpdate()
        {
            Scene.First<OstrixGameTouchStart>()?.OnGameTouchStart();
            if (hasWon || UIController.Existing?.uiAnim?.State().Name != "UI_zooOpen") return;
            hasWon = true;
            HatManager.Instance.ExchangeHatByName("dragonhood");
        }
    }

    void Shelf(int page)
    {
        Show(Stand.Build(steps: 4));
        // A page past the end of the collection gives an empty stand, and the last one may be
        // partly filled.
        var hats = Content.Read<HatEntry[]>("Hats/Collection").Skip(page * Page).Take(Page).ToArray();
        for (int i = 0; i < hats.Length; i++)
        {
            var rider = new GameObject("rider") { LocalScale = new(0.62f) };
            var body = rider.Add(RiderLook.Build()).Find("ctrl_main")!;
            rider.Add<Animator>(static a => a.Controller = RiderMoves.Controller());
            var looks = rider.Add<PlayerCustomizerBase>();
            looks.Wear(body);
            // Hat 0 stands on step 3 at -2.875, hat 23 on step 0 at 2.875.
            Show(rider, Stand.Place(3 - i / Across, (i % Across - 2.5f) * 1.15f)).Euler = new(0, 165, 0);
            looks.ActivateHat(hats[i].Build().Get<HatDef>(), isMale: i % 2 == 0, i % RiderLook.ComplexionCount, i % RiderLook.ClothesCount, hatUnlocked: true);
        }
        View(from: new(0, 20, -40), at: new(0, 3.6f, 6), fieldOfViewDegrees: 14);
    }
}
