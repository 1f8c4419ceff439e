namespace Trovano;

/// <summary>Lets the player type his age instead of moving this slider.</summary>
sealed class TypedAge : Component
{
    public override void OnUpdate()
    {
        var slider = Get<Slider>()!;
        foreach (char typed in Input.Typed)
            if (typed == '\b') slider.Value = (int)slider.Value / 10;
            else if (char.IsAsciiDigit(typed)) slider.Value = (int)slider.Value * 10 + typed - '0' is var age && age <= slider.Max ? age : typed - '0';
    }
}
