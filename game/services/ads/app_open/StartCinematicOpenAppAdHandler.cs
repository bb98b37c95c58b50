/// <summary>Prevents the ad that greets returning players while the film that carries this component is playing.</summary>
public class StartCinematicOpenAppAdHandler : Component
{
    protected override void OnStart() => Constant.dontShowAppOpenAd = true;

    protected override void OnDisabled() => Constant.dontShowAppOpenAd = false;
}
