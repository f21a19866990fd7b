/*
 * Draws one bar and one percentage per tier in the constructor; Show then fills them from the
 * franchise's season counts and can be called again with new data.
 */
using System;

namespace ZentrikFootball;

/// <summary>How much of its history the franchise has spent in each tier.</summary>
sealed class TierShares
{
    readonly List<(Image Bar, Label Share)> tiers = [];

    public TierShares(Layout parent, float x, float firstCenterY, float width, float step)
    {
        foreach (var tier in LeagueSchedule.Tiers)
        {
            // Tiers count from 1, so tier 1 sits at firstCenterY and tier 3 two steps further.
            var centerY = firstCenterY + (tier - 1) * step;
            parent.Text(x, centerY, 70, $"Tier {tier}", TextStyle.Label);
            tiers.Add((parent.Bar(x + 76, centerY, width - 146, 14),
                parent.Text(x + width - 64, centerY, 64, "", TextStyle.Button, Align.Right)));
        }
    }

    public void Show(SGD_FranchiseData data)
    {
        int[] seasons = [data.seasonsInTier1, data.seasonsInTier2, data.seasonsInTier3];
        foreach (var ((bar, text), count) in tiers.Zip(seasons))
        {
            // Max avoids 0/0 before a season is counted. Counts of 1, 2 and 0 show 33%, 67% and
            // 0%.
            var share = count / (float)Math.Max(1, seasons.Sum());
            bar.FillAmount = share;
            text.Text = $"{MathF.Round(share * 100)}%";
        }
    }
}
