/// <summary>The large panel that points to another product.</summary>
public class FarvaleCrossPromotionHandler : StopsTheClock;
