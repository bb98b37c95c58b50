/// <summary>Switches objects on and off some time after the first frame of its own object.</summary>
public class EnableObjectAfterDelay : TimedSwitches
{
    protected override void OnStart() => Run(Begin());

    IEnumerator<Wait> Begin()
    {
        yield return Wait.EndOfFrame;
        BeginWaits();
    }
}
