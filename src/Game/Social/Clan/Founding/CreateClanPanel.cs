/*
 * Serves as one form with two uses. Show prepares it for a new clan, with a random emblem and
 * either the free or the paid button; Edit fills in an existing clan and leaves just the button
 * that ends the editing. Create and FinishEditing both get their texts from Written, send them to
 * the server and act on the reply. Coins are taken and the count of founded clans is raised in
 * Founded, after the server has agreed.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window to found a clan, or to change its emblem, name and description. Founding the first one is free.</summary>
public sealed class CreateClanPanel : WindowScreen
{
    const int nameMaxLength = 20, desMaxLength = 50, Tours = 5;
    const string Purchase = "create_clan_cost";

    readonly GameWindow changeAvatarUI = new("Clan/ClanChangeAvatarUI");

    TextField clanName_Input = null!, clanDesc_Input = null!;
    Image icon = null!;
    GameObject createBtn_Free = null!, createBtn_Cost = null!, editorFinishBtn = null!;

    string avatar = "", oldClanName = "", oldClanDes = "", oldClanAvatar = "", clanId = "";
    int cost;

    static ClanSystemNetController Net => PVPManager.Instance.clanNetController;

    /// <summary>One more than the number of clans that this player has founded.</summary>
    static readonly PerGame<CloudInt> createClanTimers = new(static () => new("ClanData_CreateClanTimers", 1, PersistenceType.Highest));
    public static CloudInt CreateClanTimers => createClanTimers.Value;

    /// <summary>True if the name is filled in. The bot asks for this.</summary>
    internal static bool IsNamed => SceneSearch.First<CreateClanPanel>() is { clanName_Input.Value: not "" };

    /// <summary>
    /// The counter starts at 1, which means that no clan has been founded yet. Founded raises it to
    /// 2, and from then on a clan costs coins.
    /// </summary>
    static bool IsFree => CreateClanTimers.Value <= 1;

    [Template("Ostrix/Prefabs/UI/Clan/CreateClanPanel")]
    static GameObject Build() => Panel<CreateClanPanel>("clan_create", Hue.Blue, 620, 800, static ui =>
    [
        Kit.TouchArea("Emblem").At(Top, 0, -64, 210, 210).And<PressedSmaller>().OnClick(ui, static ui => ui.ChooseEmblem()).With(
            Kit.Icon("Icon", "clanavatar0001", 200).At(Centre).Is(out ui.icon),
            Kit.Panel("Edit", Look.Disc, Hue.Blue).At(BottomRight, 0, 0, 64, 64).With(Kit.Icon("Sign", "edit", 42).At(Centre))),
        Kit.Text("NameLabel", "", Theme.Head.At(24), Left).Term("clanName").Wide(Top, -288, 32, 56, 56),
        Kit.Field("Name").Term("clanNameHint").Wide(Top, -322, 76, 48, 48).Is(out ui.clanName_Input),
        Kit.Text("AboutLabel", "", Theme.Head.At(24), Left).Term("clanAbout").Wide(Top, -418, 32, 56, 56),
        Kit.Field("About").Term("clanAboutHint").Wide(Top, -452, 76, 48, 48).Is(out ui.clanDesc_Input),
        Button("Free", "clanFoundFree", null, ui).OnClick(ui, static ui => ui.Create()).Is(out ui.createBtn_Free),
        Button("Cost", null, "coin", ui).Spends().OnClick(ui, static ui => ui.Create()).Is(out ui.createBtn_Cost),
        Button("Done", "clanEditDone", null, ui).OnClick(ui, static ui => ui.FinishEditing()).Is(out ui.editorFinishBtn),
    ]);

    /// <summary>
    /// The button starts hidden because all three share the same place in the window. Show or Edit
    /// then turns on exactly one of them.
    /// </summary>
    static GameObject Button(string name, string? term, string? icon, CreateClanPanel ui)
    {
        var button = Kit.Button(name, Hue.Green, "", icon, style: Theme.Big.At(38)).Main().At(Bottom, 0, 46, 380, 108).Hidden();
        return term is null ? button : button.Term(term);
    }

    public override void OnStart()
    {
        WrittenText.Filter(clanName_Input, nameMaxLength);
        WrittenText.Filter(clanDesc_Input, desMaxLength);
    }

    public void Show()
    {
        // The price is worked out once, when the window is shown: a tour income of 300 gives 300 *
        // 5 = 1500. The label, the check in Create and the payment in Founded all use this field,
        // so they agree even if the income changes meanwhile.
        cost = RewardManager.TourIncome() * Tours;
        createBtn_Cost.Costs(cost);
        Fill("clan_create", "", "", ClanChangeAvatarUI.Any);
        (createBtn_Free.On, createBtn_Cost.On, editorFinishBtn.On) = (IsFree, !IsFree, false);
        UIEvents.Select(clanName_Input.Object);
    }

    public void Edit(string clanName, string desc, string clanIconId, string id)
    {
        (oldClanName, oldClanDes, oldClanAvatar, clanId) = (clanName, desc, clanIconId, id);
        Fill("clan_edit", clanName, desc, clanIconId);
        (createBtn_Free.On, createBtn_Cost.On, editorFinishBtn.On) = (false, false, true);
    }

    void Fill(string term, string name, string about, string emblem)
    {
        Title = Texts.Get(term);
        clanName_Input.SetSilently(name);
        clanDesc_Input.SetSilently(about);
        SetAvatar(emblem);
    }

    /// <summary>
    /// SetAvatar is the callback, so a touched emblem goes straight into this form. If the player
    /// touches none, the present one stays.
    /// </summary>
    void ChooseEmblem() => changeAvatarUI.Open<ClanChangeAvatarUI>()?.Show(avatar, SetAvatar);

    void SetAvatar(string id)
    {
        avatar = id;
        OstrixGameUtils.SetClanAvatar(icon, id, nullable: false);
    }

    /// <summary>The name and the description, without spaces around them. If something is wrong a message tells the player, and this is null.</summary>
    (string Name, string About)? Written()
    {
        string name = clanName_Input.Value.Trim(), about = clanDesc_Input.Value.Trim();
        // The first test that fails decides, so the player hears of one problem at a time. A name
        // needs at least one letter or digit, so "!!!" counts as empty. Lengths are measured after
        // trimming: a name of 20 characters passes, one of 21 does not.
        string trouble = !name.Any(char.IsLetterOrDigit) ? "clan_msg_emptyname"
            : name.Length > nameMaxLength ? "clan_msg_namelimit"
            : about.Length > desMaxLength ? "clan_msg_desclimit"
            : "";
        PVPManager.Tell(trouble);
        return trouble == "" ? (name, about) : null;
    }

    void Create()
    {
        if (Written() is not var (name, about)) return;
        // The coins are only checked here and not yet taken, so a request that the server refuses
        // costs nothing.
        if (!IsFree && !EconomyManager.Instance.CheckIfCanMakePayment(cost))
        {
            UIToast.ShowToast(Texts.Get("NoCoin"));
            return;
        }
        // Keeps the emblem that is sent, because the player can choose another before the reply
        // comes, and Founded has to show the one the clan got.
        string emblem = avatar;
        Net.CreateClan(name, emblem, about, reply =>
        {
            if (reply.IsSuccess) Founded(emblem);
            else PVPManager.ShowClan_TotastErrorCode(reply.code, "");
        });
    }

    void Founded(string emblem)
    {
        // This must come before the counter is raised. The first founding turns the counter from 1
        // to 2 and IsFree to false, so in the other order the free clan would be charged.
        if (!IsFree) EconomyManager.Instance.MakePayment(cost, Purchase, Purchase, true);
        CreateClanTimers.Value++;
        // Saving comes after the counter is raised, so that the stored value already includes this
        // clan.
        Cloud.Provider.Storage.Save();
        // The player may have closed the window while the request was on its way. The payment, the
        // counter and the good news don't depend on it, so just the closing is skipped.
        if (this.Alive) Close();
        PVPManager.Instance.ui.ShowClanUI()?.ShowFullScreenUI(Texts.Get("clan_create_success"), emblem);
        Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_GUILD, ClanAnalyConstants.EVENT_VALUE_EASTABLISH));
    }

    void FinishEditing()
    {
        if (Written() is not var (name, about)) return;
        // Compares with the values that Edit stored, so a form without changes closes without a
        // request to the server.
        if ((name, about, avatar) == (oldClanName, oldClanDes, oldClanAvatar))
        {
            Close();
            return;
        }
        Net.EditorClanInfo(clanId, name, avatar, about, reply =>
        {
            // After a refusal the window stays open with what was written, so that the player can
            // change it and try again.
            if (!reply.IsSuccess)
            {
                PVPManager.ShowClan_TotastErrorCode(reply.code, "");
                return;
            }
            if (this.Alive) Close();
            PVPManager.Instance.ui.ShowClanUI();
        });
    }
}
