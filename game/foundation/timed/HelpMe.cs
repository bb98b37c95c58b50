/// <summary>Somebody locked in calls for help every now and then.</summary>
public class HelpMe : Component
{
    public AudioSource? helpMe;
    public bool isEnable;

    protected override void OnStart()
    {
        isEnable = true;
        Run(Call());
    }

    IEnumerator<Wait> Call()
    {
        while (isEnable)
        {
            yield return Wait.Seconds(25);
            if (helpMe.Exists())
                helpMe.Play();
        }
    }
}
