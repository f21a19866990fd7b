namespace ZentrikFootball.Tests;

public sealed class PassLeadTests
{
    [Theory]
    [InlineData(0, 1, false, 0, 32.2f)]
    [InlineData(0, 1, true, 0, 31.42f)]
    [InlineData(0, -1, false, 0, 18.87f)] // coming back
    [InlineData(1, 0, false, 9.2f, 20)]
    public void A_pass_leads_its_receiver(float facingX, float facingZ, bool isBullet, float x, float z) =>
        Assert.Equal(0, Vector3.Distance(new(x, 0, z), PassLead.Find(default, new(0, 0, 20), new(facingX, 0, facingZ), isBullet)), .01f);
}
