using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The stage with everything that a level has brought: the guests, and the player's rider in his new hat. From here the guest goes into the zoo.
/// </summary>
public sealed class VipRewardUI : WindowScreen
{
    const float FilmSize = 700;

    Film film = null!;
    Text vipText = null!, goodsText = null!, coinText = null!;
    GameObject coinPanel = null!, NavigationBtns = null!;
    VipData? level;
    int curSelectIndex;

    [Template("Ostrix/Prefabs/UI/Vip/VipRewardUI")]
    static GameObject Build() => Stage<VipRewardUI>(Hue.Violet, [Purse.Coins], 640, static ui =>
    [
        Film.Of("Guest", FilmSize, setup: static f => (f.Podium, f.TurnedDegrees, f.Metres) = (Hue.Gold, 0, PodiumCast.Metres))
            .At(Bottom, 0, 270).Is(out ui.film),
        Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (90, 300)),
        Kit.Text("Title", "", Theme.Hero.At(60) with { Arc = 900 }).BestFit().At(Bottom, 0, 980, 660, 110).And<Entrance>().Is(out ui.vipText),
        Kit.Text("Name", "", Theme.Title.At(44)).BestFit().At(Bottom, 0, 226, 560, 60).Is(out ui.goodsText),
        Kit.Row("Coins", 8, Centre).At(Bottom, 0, 168, 560, 56).Is(out ui.coinPanel).With(
            Kit.Icon("Icon", "coin", 56), Kit.Text("Text", "", Theme.Number.At(40)).And<FitSize>(static f => f.Width = true).Is(out ui.coinText)),
        Kit.Box("Navigation").Fill().Is(out ui.NavigationBtns).With(
            Kit.RoundButton("Left", Hue.Blue, "left", 76).At(Bottom, -304, 560).OnClick(ui, static u => u.Turn(-1)),
            Kit.RoundButton("Right", Hue.Blue, "right", 76).At(Bottom, 304, 560).OnClick(ui, static u => u.Turn(1))),
        Kit.Button("IntoTheZoo", Hue.Green, "", style: Theme.Big.At(44)).Main().Term("vipIntoTheZoo").At(Bottom, 0, 36, 440, 116)
            .And<Entrance>(static e => e.Delay = 0.6f).OnClick(ui, static u => u.OnDescViewClick()),
    ]);

    public void RefreshUI(VipData of)
    {
        (level, curSelectIndex) = (of, 0);
        film.Show(() => PodiumCast.Of(of.Guests.Select(VipData.Guest), [.. of.NewHats.Select(static hat => OwnRider.With(hat.hatIndex))]));
        // The player may have passed several levels at once, and this one may be below the one that he has now.
        bool isPassed = of.VipLevel < VipManager.Instance.vipUserData.GetCurrentVipLevel();
        vipText.Value = Texts.Format(isPassed ? "vip_ExclusiveText" : "vip_rewardsTipsText", of.VipLevel);
        coinText.Value = $"+{of.GetCointValue():N0}";
        coinPanel.On = of.GetCointValue() > 0;
        NavigationBtns.On = of.Guests.Length > 1;
        ShowName();
        AudioGlobal.UINewAnimalCollected();
    }

    /// <summary>Null for a level that brings only other gifts.</summary>
    string? Guest => level?.Guests.ElementAtOrDefault(curSelectIndex);

    void ShowName() => goodsText.Value = Guest is { } guest ? Texts.Get($"Animal/{guest}Name") : "";

    /// <summary>Shows the next guest, and after the last one the first again. Does nothing while they are still moving.</summary>
    void Turn(int step)
    {
        if (level is null || film.Filmed<PodiumCast>() is not { IsChanging: false } cast) return;
        curSelectIndex = (curSelectIndex + step + level.Guests.Length) % level.Guests.Length;
        cast.Call(curSelectIndex);
        ShowName();
    }

    void OnDescViewClick()
    {
        var game = GM.Instance;
        if (Guest is not { } guest) Close();
        else if (game.gameState == GameState.Zoo) VipManager.Instance.ShowGuest(guest);
        else if (game.Ride.IsOver) game.TransitionGameToZoo(AnimalManager.Instance.GetAnimalVariant(guest));
        // The player has only paused his ride, and meets the guest after it.
        else Close();
    }
}
