namespace Gloomhall_5;

/// <summary>What a press of the use button does.</summary>
public enum Use
{
    Nothing,

    /// <summary>Uses the thing in his hand on the target in view.</summary>
    Apply,

    /// <summary>Takes, opens or uses the thing in view.</summary>
    Thing,

    /// <summary>Does nothing, because the E key now presses the button of a thing near him.</summary>
    OwnButton,
    Hide,
    Throw,
    Door,

    /// <summary>Takes a gift box, in a match.</summary>
    Steal,
}
