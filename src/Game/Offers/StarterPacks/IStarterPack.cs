namespace Trovano;

/// <summary>One of the packs, whatever class it is.</summary>
public interface IStarterPack
{
    StarterPackPlan Plan { get; }
    bool IsAvailable();
    bool IsCanPush();
    void Give(string source);
    Steps PopupQueue();
}
