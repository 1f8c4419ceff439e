namespace Trovano;

/// <summary>Stands for all that speaks to the player by itself.</summary>
public sealed class DialogManager : Singleton<DialogManager>
{
    [Template("Ostrix/Prefabs/Manager/DialogManager")]
    static GameObject Build() => new GameObject("DialogManager").And<DialogManager>().And<ErrorDialogController>();
}
