namespace Trovano;

/// <summary>A request for a file that may still be loading.</summary>
public abstract class AssetRequest
{
    /// <summary>Null until the request is done, or if there is no such file.</summary>
    public abstract object? asset { get; }
    public abstract bool isDone { get; }
}

/// <summary>A request that is unpacked on another thread.</summary>
sealed class AssetRequest_Bundle(Task<object?> request) : AssetRequest
{
    public override object? asset => request.IsCompletedSuccessfully ? request.Result : null;
    public override bool isDone => request.IsCompleted;
}

/// <summary>A request for something that was loaded before.</summary>
sealed class AssetRequest_Preloaded(object syncAsset) : AssetRequest
{
    public override object? asset => syncAsset;
    public override bool isDone => true;
}
