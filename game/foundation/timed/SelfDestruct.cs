/// <summary>Removes its object some time after the start, even if it is switched off by then; 0 keeps the object.</summary>
public class SelfDestruct : Component
{
    public float selfdestruct_in = 4;

    protected override void OnStart()
    {
        if (selfdestruct_in != 0)
            Object.Destroy(selfdestruct_in);
    }
}
