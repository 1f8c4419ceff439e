/*
 * Shows one boss of the daily list at a time and lets the player start the hunt or get another
 * try. Build lays out the upper and lower half and stores their parts in the page's fields, which
 * RefreshView then fills for selectIndex. The arrows, a purchase, a film or a payment with badges
 * all lead back to RefreshView, so what is shown follows the state of SpecialBossManager. Only the
 * page of the boss that is there now offers the hunt and the extra tries.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page with the boss, the hint how to catch it, and the tries that are left. If several bosses come in turn, each has its own page.</summary>
public sealed class SpecialBossHuntUI : SpecialBossNaviBaseUI
{
    WindowScreen window = null!;
    Film boss = null!;
    GameObject title = null!, trick = null!, tries = null!, vip = null!, hunt = null!, film = null!, badges = null!;

    static SpecialBossManager Bosses => SpecialBossManager.Instance;

    /// <summary>
    /// An empty list gives -1, which hides the right arrow, since the index 0 is not below it.
    /// </summary>
    public override int SelectMax => Bosses.dailyOnlineData.Animals.Length - 1;

    public static GameObject Build(WindowScreen window)
    {
        var sheet = Pages.Sheet("Hunt");
        var page = sheet.Add<SpecialBossHuntUI>(p => p.window = window);
        return sheet.With(Pages.Spread(0, left: [0], Who(page), How(page)).Fill());
    }

    static GameObject Who(SpecialBossHuntUI page) => Kit.Box("Who").Sized(0, 524).With(
        Kit.Text("Title", "", Theme.Title.At(44)).Wide(Top, -20, 60, 30, 30).Is(out page.title),
        Marks.Clock(static () => Bosses.dailyOnlineData.GetRemindSeconds()).At(Top, 0, -84),
        Film.Of("Boss", 405, null, static f => (f.Podium, f.TurnedDegrees) = (Hue.Violet, 208)).At(Top, 0, -110).Set<Film>(f => page.boss = f),
        Kit.RoundButton("Left", Hue.Pale, "left", 76).At(Left, 14, -90).OnClick(page, static p => p.OnLeftClick()).Is(out page.leftButton),
        Kit.RoundButton("Right", Hue.Pale, "right", 76).At(Right, -14, -90).OnClick(page, static p => p.OnRightClick()).Is(out page.rightButton));

    static GameObject How(SpecialBossHuntUI page) => Kit.Box("How").Sized(0, 420).With(
        Kit.Text("Trick", "", Theme.Head.At(26), wraps: true).Wide(Bottom, 316, 104, 34, 34).Is(out page.trick),
        Kit.Text("Tries", "", Theme.Head.At(28)).Wide(Bottom, 272, 40, 30, 30).Is(out page.tries),
        Kit.Text("Vip", "", Theme.Small).Wide(Bottom, 240, 30, 30, 30).Is(out page.vip),
        Kit.Button("Hunt", Hue.Green, "", style: Theme.Big).Term("bossRide").Main().OnlyOnceSeen().At(Bottom, 0, 124, 330, 104)
            .OnClick(page, static p => p.Hunt()).Is(out page.hunt),
        FilmButton.Build("Film", "+1").At(Bottom, -120, 24, 210, 82)
            .OnClick(page, static p => Bosses.WatchForATry("add_boss_time", p.Refresh)).Is(out page.film),
        Kit.Button("Badges", Hue.Green, "", "badge").Spends().At(Bottom, 120, 24, 210, 82).OnClick(page, static p => p.Pay()).Is(out page.badges));

    public override void Initialise()
    {
        // Present is -1 after the last boss has left, so the page then falls back to the first
        // one. The index has to be set before base.Initialise, which draws the page from it.
        selectIndex = Math.Max(Bosses.dailyOnlineData.Present, 0);
        OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PAY_CHANGE, this, _ => Refresh());
        base.Initialise();
    }

    public override void OnEnable() => Refresh();

    void Refresh()
    {
        // Refresh is also handed on as a callback for films and purchases, which can come back
        // when the page is already gone.
        if (this.Alive) RefreshView();
    }

    public override void RefreshView()
    {
        base.RefreshView();
        // Gives null instead of throwing when the list is empty.
        var animal = Bosses.dailyOnlineData.Animals.ElementAtOrDefault(selectIndex);
        // Compares references, not ids: both sides come from the same Animals array, so a boss
        // listed twice is here only on the page of its current turn.
        bool isHere = Bosses.IsEnable() && animal == Bosses.Present;
        hunt.On = isHere;
        if (animal is null || SpecialBossManager.BossOf(animal) is not { } known || AnimalManager.Instance.GetAnimalVariant(animal.Id) is not { } skin) return;
        title.Get<Text>()!.Value = Texts.Get(skin.LocalizationTermName);
        trick.Get<Text>()!.Value = $"{Texts.Get(known.TrickTerm)}\n{Texts.Get("bossFallEnds")}";
        boss.Show(() => AnimalLook.Build(known.Animal.Name, skin.id).And<ShowsOff>());
        // For example, 3 free tries, 1 from VIP and 1 from a film, less 4 played, leave 1.
        tries.Get<Text>()!.Value = isHere ? Texts.Format("bossChallenge_AttemptsLeft", Bosses.TriesLeft) : "";
        vip.Get<Text>()!.Value = Bosses.GetNextVipTimesConfig() is { } next ? Texts.Format("bossVipTries", next.Level, next.Tries) : "";
        (film.On, badges.On) = (isHere && Bosses.CanWatchForATry, isHere && Bosses.CanPayForATry);
        badges.Costs(Bosses.onlineData.BadgeCost, static () => BadgeManager.Instance.Badges);
    }

    /// <summary>Starts the hunt. Without a try left the player is offered a film for one.</summary>
    void Hunt()
    {
        // A try left comes first, then a film, and the message only if neither is possible. A film
        // only adds the try and refreshes the page; the player has to press again to ride.
        if (Bosses.HasEnoughChallengeCount())
        {
            window.Close();
            Bosses.Hunt();
        }
        else if (Bosses.CanWatchForATry) Bosses.WatchForATry("add_boss_times", Refresh);
        else UIToast.ShowToast(Texts.Get("bossNoTries"), 2);
    }

    void Pay()
    {
        // On success PayForATry calls Refresh itself, so only a refusal is handled here.
        if (!Bosses.PayForATry(Refresh)) UIToast.ShowToast(Texts.Get("badgeWhere"), 2);
    }
}
