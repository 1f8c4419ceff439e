namespace Trovano;

public sealed class SubscribeFunctionSwitch
{
    public bool IsOpenSubscribeNewUI() => false;
    public bool IsIgnoreRadio() => true;
    public bool IsIgoreRadioInUI() => false;
}
