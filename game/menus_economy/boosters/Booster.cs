using static InLevel;

/// <summary>The boosters that <see cref="BoosterPopup"/> offers. The members' names are part of analytics events.</summary>
public enum BoosterType
{
    none = -1,
    LaughingGasBooster,
    SneezingGasBooster,
    DancingGasBooster,
    WednesdayDancingGasBooster,
    IceBucketBooster,
}

/// <summary>Something that helps the player once: a sudden prank on the teacher, or a gift.</summary>
public abstract class Booster : Component
{
    [Fresh]
    public bool isBoosterEnabled;

    public void EnableBooster()
    {
        isBoosterEnabled = true;
        Begin();
    }

    /// <summary>Undoes the booster. A booster that was never used has nothing to undo.</summary>
    public void DisableBooster()
    {
        if (!isBoosterEnabled)
            return;
        isBoosterEnabled = false;
        Hub.availableBooster = -1;
        End();
    }

    /// <summary>False while the booster would have no effect. It isn't used up then.</summary>
    public virtual bool CanHelp => true;

    protected abstract void Begin();

    protected virtual void End() { }

    protected static void Say(string text) => Toast.current?.Show(text, 1);
}
