/// <summary>Keeps the greeting ad away while the film that carries this plays.</summary>
public class StartCinematicOpenAppAdHandler : Component
{
    protected override void OnStart() => Constant.dontShowAppOpenAd = true;

    protected override void OnDisabled() => Constant.dontShowAppOpenAd = false;
}
