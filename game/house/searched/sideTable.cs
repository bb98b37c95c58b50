/// <summary>One of several bedside tables: only the one with the picture opens.</summary>
public class sideTable : Chokey
{
    protected override bool Opens => targetChokey;
}
