namespace Trovano;

/// <summary>One entry in a list of ages.</summary>
sealed class AgeChoice : Component
{
    int age;
    internal OstrixPrivacyPolicy popUp = null!;

    public override void OnCreate() => Get<Button>()!.Click.Add(this, static choice => choice.popUp.SetAge(choice.age));

    /// <param name="age">The age of this entry; 0 for an empty one.</param>
    internal void Offer(int age, string name)
    {
        this.age = age;
        Get<Button>()!.Interactable = age > 0;
        Object.GetInChildren<Text>()!.Value = name;
    }

    public override void OnUpdate()
    {
        var hue = age > 0 && age == popUp.AgeValue ? Hue.Blue : Hue.Pale;
        if (Get<ButtonLook>() is { } look && look.Hue != hue) look.Hue = hue;
    }
}
