/// <summary>A lesson's panel. The game waits while the player reads it.</summary>
public class TutorialPanel : StopsTheClock;
