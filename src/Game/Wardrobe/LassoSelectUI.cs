using static Engine.Anchor;

namespace Trovano;

/// <summary>The tabs of the wardrobe. The arrows lead to the next one, and each can also be touched.</summary>
public sealed class LassoSelectUI : Component
{
    public enum SelectType { None, Left, Right }

    const float ArrowSize = 60, Gap = 8;

    readonly List<CharacterEquipmentUIBase> characterEquipmentUIBases = [];
    readonly List<ButtonLook> buttons = [];

    public GameObject leftArrow = null!, rightArrow = null!;
    public int curIndex;

    public CharacterEquipmentUIBase Current => characterEquipmentUIBases[curIndex];

    internal static LassoSelectUI Build(GameObject root, GameObject sheets)
    {
        var bar = root.Add<LassoSelectUI>();
        foreach (var sheet in sheets.Children)
            if (sheet.Get<CharacterEquipmentUIBase>() is { } tab) bar.characterEquipmentUIBases.Add(tab);
        bar.characterEquipmentUIBases.Sort(static (a, b) => a.CompareTo(b));
        var row = Kit.Row("Tabs", Gap).Fill(ArrowSize + Gap, 0, ArrowSize + Gap, 0);
        foreach (var page in bar.characterEquipmentUIBases)
        {
            var type = page.uiType;
            var button = Kit.Button(type.ToString(), Hue.Pale, "", page.iconSprite!.Name, style: Theme.Label.At(26)).Term("wardrobe" + type)
                .OnClick(bar, b => b.SelectUI(type));
            bar.buttons.Add(button.Get<ButtonLook>()!);
            row.Add(button);
        }
        bar.leftArrow = Kit.RoundButton("Left", Hue.Blue, "left", ArrowSize).At(Left).OnClick(bar, static b => b.SelectUI(SelectType.Left));
        bar.rightArrow = Kit.RoundButton("Right", Hue.Blue, "right", ArrowSize).At(Right).OnClick(bar, static b => b.SelectUI(SelectType.Right));
        root.With(bar.leftArrow, row, bar.rightArrow);
        return bar;
    }

    public override void OnEnable() => Run(AlignWords());

    /// <summary>Gives the words of all tabs the same size. Waits a frame until the tabs have theirs.</summary>
    Steps AlignWords()
    {
        yield return NextFrame;
        TextGroupFit.Apply(buttons.Select(static button => button.Object.GetInChildren<Text>()));
    }

    /// <summary>Opens a tab, or the first one if there is none of this kind.</summary>
    public void SelectUI(CharacterEquipmentUIBase.UIType uiType) => Select(characterEquipmentUIBases.FindIndex(tab => tab.uiType == uiType));

    /// <summary>The first tab that is open. The lassos come first, but may be switched off.</summary>
    int First => characterEquipmentUIBases.FindIndex(static tab => tab.IsOpen);

    public void SelectUI(SelectType way) => Select(curIndex + (way == SelectType.Left ? -1 : 1));

    void Select(int index)
    {
        CloseAllEquipmentUI();
        curIndex = Math.Clamp(index, First, characterEquipmentUIBases.Count - 1);
        Current.Show();
        for (int i = 0; i < buttons.Count; i++)
            (buttons[i].Object.On, buttons[i].Hue) = (i >= First, i == curIndex ? Hue.Gold : Hue.Pale);
        UpdateButtonState();
    }

    public void UpdateButtonState() => (leftArrow.On, rightArrow.On) = (curIndex > First, curIndex < characterEquipmentUIBases.Count - 1);

    public void CloseAllEquipmentUI()
    {
        foreach (var tab in characterEquipmentUIBases)
            if (tab.Object.On) tab.Hide();
    }
}
