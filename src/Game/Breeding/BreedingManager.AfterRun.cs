namespace Trovano;

// After a ride in which a partner was found, the player decides what happens with it.
public sealed partial class BreedingManager
{
    public enum EndGameBreedingState { WaitingForResponse, BeginBreeding, FastForwardBreeding, DiscardMatch, CancelBreeding, InsufficientFunds, Complete }

    public EndGameBreedingState endGameBreedingState { get; private set; }

    public bool HasMatchToAskFor => GetCapturedBreedVariant() is not null;

    public Steps EndGameBreedSequence()
    {
        if (!HasMatchToAskFor) yield break;
        endGameBreedingState = EndGameBreedingState.WaitingForResponse;
        BreedingManagerUI.Instance.ShowEndGameBreedingUI();
        AudioGlobal.MatchPrompt();
        yield return All(HandleUIResponse());
        BreedingManagerUI.Instance.HideEndGameBreedingUI();
        Cloud.Provider.Storage.Save();
    }

    public void UIResponse(EndGameBreedingState response)
    {
        if (response is EndGameBreedingState.WaitingForResponse or EndGameBreedingState.InsufficientFunds)
        {
            Log.Warning("Shouldn't be passing through waitingForResponse");
            response = EndGameBreedingState.DiscardMatch;
        }
        endGameBreedingState = response;
    }

    Steps HandleUIResponse()
    {
        while (endGameBreedingState != EndGameBreedingState.Complete)
        {
            switch (endGameBreedingState)
            {
                case EndGameBreedingState.BeginBreeding: HandleResponse_BeginBreeding(); break;
                case EndGameBreedingState.FastForwardBreeding: HandleResponse_FastForwardBreeding(isPostShop: false); break;
                case EndGameBreedingState.DiscardMatch: HandleResponse_DiscardMatch(); break;
                case EndGameBreedingState.CancelBreeding: HandleResponse_CancelBreeding(); break;
                case EndGameBreedingState.InsufficientFunds:
                    while (UIController.Instance.shopUI is { Alive: true, Object.Shown: true }) yield return NextFrame;
                    HandleResponse_FastForwardBreeding(isPostShop: true);
                    break;
            }
            yield return NextFrame;
        }
    }

    void HandleResponse_BeginBreeding()
    {
        MoveIn();
        AudioGlobal.StartBreeding();
        Complete();
    }

    /// <summary>Puts the pair into a nest and forgets the match, so that the player is not asked again on his way home.</summary>
    void MoveIn()
    {
        breedingData.Breeding(GetCapturedBreedVariant());
        breedingData.capturedBreedVariant = null;
    }

    /// <summary>Called when the game is closed. The player can't be asked any more, so the pair moves in if a nest is free.</summary>
    public void TakeInTheMatch()
    {
        if (!HasMatchToAskFor || breedingData.GetCurrentCanBreedCount() == 0) return;
        MoveIn();
        Cloud.Provider.Storage.Save();
    }

    void HandleResponse_FastForwardBreeding(bool isPostShop) => FastForwardBreeding(breedingData.currentBreedingSkipIndex, isPostShop, isIgnoreCost: false);

    void HandleResponse_DiscardMatch()
    {
        breedingData.capturedBreedVariant = null;
        endGameBreedingState = EndGameBreedingState.Complete;
    }

    /// <summary>Clears the chosen nest, and asks the player again about the new pair.</summary>
    void HandleResponse_CancelBreeding()
    {
        breedingData.CancelBreedData(breedingData.currentBreedingCancelIndex);
        AskAgain();
        Cloud.Provider.Storage.Save();
    }

    void AskAgain()
    {
        BreedingManagerUI.Instance.ShowEndGameBreedingUI();
        endGameBreedingState = EndGameBreedingState.WaitingForResponse;
    }

    void Complete()
    {
        endGameBreedingState = EndGameBreedingState.Complete;
        Cloud.Provider.Storage.Save();
    }
}
