/*
 * Builds six buttons for one place and decides which of them is seen. Build connects them once
 * with the methods of the tab; the tab then calls RefreshView with the lasso in the middle, which
 * turns one button on and the other five off. The two grey ones get no click here, since their
 * lasso is already equipped.
 */
namespace Trovano;

/// <summary>The main button for the lasso in the middle. It always offers one thing only.</summary>
public sealed class LassoSelectionButtonUI : SelectionButtonUI
{
    public GameObject salePanel = null!, button_Equip_Grey = null!, button_Equip_Times = null!,
        button_Equip_Times_Grey = null!, button_Get = null!, button_Get_Free = null!;
    public Text timesText = null!, timesTextGrey = null!, saleText = null!;

    internal static GameObject Build(LassoSelectionScreenUI tab)
    {
        var panel = Kit.Box("LassoButtonPanel").Fill();
        panel.Add<LassoSelectionButtonUI>(b =>
        {
            b.equipButton = panel.Add(Face("Equip", Hue.Green, "lassoTake").OnClick(tab, static t => t.EquipOnclick()));
            b.button_Equip_Grey = panel.Add(Note("Taken", "lassoTaken", "check"));
            b.button_Equip_Times = panel.Add(Face("EquipTimes", Hue.Green, "lassoTake").OnClick(tab, static t => t.EquipOnclick()));
            b.button_Equip_Times_Grey = panel.Add(Note("TakenTimes", "lassoTaken", "check"));
            b.button_Get = panel.Add(Face("Get", Hue.Gold, "lassoTry").OnClick(tab, static t => t.GetTryTimesOnclick()));
            b.button_Get_Free = panel.Add(Face("GetFree", Hue.Green, "lassoFree", "gift").OnClick(tab, static t => t.GetFreeLassoOnlick()));
            (b.timesText, b.timesTextGrey) = (Flag(b.button_Equip_Times, Hue.Violet), Flag(b.button_Equip_Times_Grey, Hue.Violet));
            b.saleText = Flag(b.button_Get, Hue.Red);
            // The text's parent is what gets switched, so the label disappears together with its
            // words.
            b.salePanel = b.saleText.Object.Parent!;
        });
        return panel;
    }

    /// <summary>A label over the corner of its button.</summary>
    static Text Flag(GameObject button, Hue hue)
    {
        var flag = Kit.Flag("", hue).At(Anchor.TopRight, 30, 14, 150, 40);
        button.Add(flag);
        // Searches hidden objects too, so the text is found whether or not the label is on.
        return flag.GetInChildren<Text>(hidden: true)!;
    }

    public void RefreshView(LassoData lasso)
    {
        bool isEquipped = lasso.IsEquipped();
        // The order decides. An unlocked lasso is settled first, then a free one, and tries count
        // only after that: a locked lasso with isFreeGet shows button_Get_Free even if it has
        // tries left. One that isn't free and has 2 tries left shows button_Equip_Times, or the
        // grey one while it is equipped.
        var shown = lasso.IsUnlockLasso() ? isEquipped ? button_Equip_Grey : equipButton!
            : lasso.isFreeGet ? button_Get_Free
            : !lasso.IsHasTryTimes() ? button_Get
            : isEquipped ? button_Equip_Times_Grey : button_Equip_Times;
        foreach (var button in (ReadOnlySpan<GameObject>)[equipButton!, button_Equip_Grey,
            button_Equip_Times, button_Equip_Times_Grey, button_Get, button_Get_Free])
            button.On = button == shown;
        // Both labels get the number, though at most one of their buttons is on.
        timesText.Value = timesTextGrey.Value = Texts.Format("LassoFrequency", lasso.TriesLeft);
        RefreshItems(lasso);
    }

    void RefreshItems(LassoData lasso)
    {
        salePanel.On = lasso.IsOnSale;
        // A SalePercent of 30 reads "-30%". Without a sale the old text may stay, because its
        // panel is hidden.
        if (lasso.IsOnSale) saleText.Value = $"-{lasso.SalePercent}%";
    }
}
