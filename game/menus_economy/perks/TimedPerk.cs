/// <summary>A gift that lasts for a certain time. Its time stops while the game is closed.</summary>
/// <remarks>The seconds left are saved every second, so neither killing the game nor changing the clock affects them.</remarks>
public abstract class TimedPerk : Component
{
    /// <summary>The countdown, while it runs.</summary>
    [Fresh]
    public Routine? timeCheckRoutine;

    protected abstract PerkType Perk { get; }

    public int SecondsLeft
    {
        get => Saved.PerkSecondsLeft(Perk).Value;
        protected set => Preferences.SetInt(Saved.PerkSecondsLeft(Perk).Key, Math.Max(0, value));
    }

    protected override void OnStart()
    {
        if (SecondsLeft > 0)
            Begin(SecondsLeft);
        // The time ran out, but the game was closed before it could end the perk.
        else if (Saved.PerkEnd(Perk).Value != "")
            End();
    }

    /// <summary>Adds the time of a second gift to what is left of the first.</summary>
    protected void Add(float hours) => Begin(SecondsLeft + (int)MathF.Round(hours * 3600));

    void Begin(int seconds)
    {
        SecondsLeft = seconds;
        Preferences.SetText(Saved.PerkEnd(Perk).Key, Constant.ConvertDateTimeToString(Time.Today.AddSeconds(seconds)));
        Switch(true);
        Stop(timeCheckRoutine);
        timeCheckRoutine = Run(CountDown());
    }

    protected abstract void Switch(bool on);

    /// <summary>Called once a second, before `SecondsLeft` is reduced.</summary>
    protected virtual void Tick() { }

    IEnumerator<Wait> CountDown()
    {
        while (SecondsLeft > 0)
        {
            yield return Wait.RealSeconds(1);
            Tick();
            SecondsLeft--;
        }
        End();
    }

    void End()
    {
        Preferences.Delete(Saved.PerkEnd(Perk).Key);
        Switch(false);
    }
}
