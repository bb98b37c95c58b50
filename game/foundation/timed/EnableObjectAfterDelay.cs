/// <summary>Switches objects on and off some time after its own object came to life, counted from the end of its first frame.</summary>
public class EnableObjectAfterDelay : TimedSwitches
{
    protected override void OnStart() => Run(Begin());

    IEnumerator<Wait> Begin()
    {
        yield return Wait.EndOfFrame;
        BeginWaits();
    }
}
