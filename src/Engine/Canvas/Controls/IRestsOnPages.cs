namespace Engine;

/// <summary>Beside a list that never comes to rest between two of its pages.</summary>
public interface IRestsOnPages
{
    /// <summary>1 is the next one to the right, or above.</summary>
    void Turn(int by);

    /// <summary>To the page that this is on.</summary>
    void ComeTo(GameObject one);
}
