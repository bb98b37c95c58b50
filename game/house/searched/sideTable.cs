/// <summary>One of several bedside tables. Only the one with the picture opens.</summary>
public class sideTable : Chokey
{
    protected override bool Opens => targetChokey;
}
