/// <summary>Switches objects on and off some time after this component's first frame.</summary>
public class EnableObjectAfterDelay : TimedSwitches
{
    protected override void OnStart() => Run(Begin());

    IEnumerator<Wait> Begin()
    {
        yield return Wait.EndOfFrame;
        BeginWaits();
    }
}
