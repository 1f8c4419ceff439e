namespace Trovano;

/// <summary>What all starter packs have in common.</summary>
public interface IStarterPack
{
    StarterPackPlan Plan { get; }
    bool IsAvailable();
    bool IsCanPush();
    void Give(string source);
    Steps PopupQueue();
}
