namespace Gloomhall_5;

/// <summary>What a press of the use button does.</summary>
public enum Use
{
    Nothing,

    /// <summary>Uses what is in his hand on the target in view.</summary>
    Apply,

    /// <summary>Takes, opens or works the thing in view.</summary>
    Thing,

    /// <summary>The thing near him has a button of its own, which has the key now.</summary>
    OwnButton,
    Hide,
    Throw,
    Door,

    /// <summary>Takes a gift box, in a match.</summary>
    Steal,
}
