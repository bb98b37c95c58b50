/// <summary>The bulbs on the booth of the hammer game: red and green in turn, swapping places every second.</summary>
public class BulbLightController : Component
{
    public SceneObject[] redLights = [];

    [Beside(nameof(redLights))]
    public SceneObject[] greenLights = [];

    int beat;

    protected override void OnStart()
    {
        Change();
        Every(nameof(Change), 1, 1);
    }

    void Change()
    {
        beat++;
        for (var i = 0; i < redLights.Length; i++)
        {
            redLights[i].Active = (i + beat) % 2 == 0;
            greenLights[i].Active = !redLights[i].Active;
        }
    }
}
