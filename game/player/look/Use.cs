namespace Gloomhall_5;

/// <summary>What a press of the use button does.</summary>
public enum Use
{
    Nothing,

    /// <summary>Uses the item in his hand on the target in view.</summary>
    Apply,

    /// <summary>Takes, opens or uses the object in view.</summary>
    Thing,

    /// <summary>Does nothing, because the E key currently presses the button of an object near him.</summary>
    OwnButton,
    Hide,
    Throw,
    Door,

    /// <summary>Steals a gift box in an online match.</summary>
    Steal,
}
