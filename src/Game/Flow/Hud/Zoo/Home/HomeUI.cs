namespace Trovano;

/// <summary>One button on the zoo's screen. It shows what its <see cref="HomeButton"/> returns.</summary>
public sealed class HomeUI : Component
{
    public HomeButton Button = null!;

    internal GameObject? label, clock, wait, picture;
    internal Bar? progress;
    internal Image? icon;
    internal bool IsInHub;

    bool hasFailed;

    internal int ToTake { get; private set; }
    internal bool IsNew { get; private set; }
    internal int SecondsLeft { get; private set; }
    internal int SecondsAway { get; private set; }
    internal bool IsTimed => SecondsLeft > 0 || SecondsAway > 0;

    /// <summary>The picture of "More" is set by HomeBoard.</summary>
    public override void OnEnable()
    {
        if (Button.Picture?.Invoke() is { } picture) icon?.Sprite = picture;
    }

    public void OnButtonClick()
    {
        if (IsInHub) Object.GetInParents<CollectionHomeUI>()?.Close();
        ActivityCollectionManager.Existing?.CheckIsNewVersion(Button, sign: true);
        Button.Click();
        HomeButtons.Refresh();
    }

    /// <summary>Asks the feature again. If that throws an exception only this button is hidden.</summary>
    internal void Refresh()
    {
        try
        {
            bool shown = Button.Shown();
            if (shown) Ask();
            Object.On = shown;
        }
        catch (Exception error)
        {
            Object.On = false;
            if (!hasFailed) Log.Error($"The button {Button.Name} of the zoo's screen", error);
            hasFailed = true;
        }
    }

    void Ask()
    {
        ToTake = Button.ToTake();
        IsNew = Button.IsNew() || ActivityCollectionManager.Existing?.CheckIsNewVersion(Button, sign: false) == true;
        (SecondsLeft, SecondsAway) = (Button.SecondsLeft(), Button.SecondsAway());
        clock?.On = SecondsLeft > 0;
        wait?.On = SecondsLeft <= 0 && SecondsAway > 0;
        // Elsewhere there is only one line below the picture, so a clock replaces the name.
        label?.On = IsInHub || !IsTimed;
        if (Button.IsGrey is { } isGrey) picture?.Find("Icon")!.Get<Image>()!.Greyed = isGrey() ? 0.85f : 0;
        if (Button.Progress is { } part) progress?.Part = part();
    }
}
