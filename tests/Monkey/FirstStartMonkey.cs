namespace Tests;

/// <summary>The program's start, as a new player meets it.</summary>
public sealed class FirstStartMonkey : MonkeyMode
{
    public override string Name => "first";
    public override int Weight => 2;
    public override bool IsOn => false;

    public override void Begin(string start) => Launch.FirstScene.Load();
}
