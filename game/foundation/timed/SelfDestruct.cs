/// <summary>Counts from its start, whatever is switched off meanwhile; 0 keeps the object.</summary>
public class SelfDestruct : Component
{
    public float selfdestruct_in = 4;

    protected override void OnStart()
    {
        if (selfdestruct_in != 0)
            Object.Destroy(selfdestruct_in);
    }
}
