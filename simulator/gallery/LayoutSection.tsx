/*
 * Shows the building blocks of a layout: gaps in rows and columns, cards, a view that can be
 * pulled to refresh, dividers and shadows. Most of it is static and mapped from lists of prop
 * values. The refreshing view alone has state, which a timer resets.
 */
import { Box, Card, Center, Divider, HStack, RefreshControl, ScrollView, Text, VStack } from 'pellucine';
import { useState } from 'react';
import { Specimen, Specimens } from './Specimens';

/**
 * Used twice: as the gaps to compare, and as eight lines of text that give the refreshing view
 * something to scroll.
 */
const spaces = ['xs', 'sm', 'md', 'lg', 'xl', '2xl', '3xl', '4xl'] as const;

/**
 * A gap specimen uses one space in both directions: two gaps across, between two bricks and a
 * column, and one gap down inside that column. Cards and shadows come from two lists each within
 * one group. Keys need to be unique within their own list only, so "1" may occur among the hard
 * and the soft shadows.
 */
export function LayoutSection() {
  return (
    <>
      <Specimens title="Rows and columns by space">
        {spaces.map(space => (
          <Specimen key={space} name={space}>
            <HStack space={space}>
              <Brick />
              <Brick />
              <VStack space={space}>
                <Brick />
                <Brick />
              </VStack>
            </HStack>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Card">
        {(['elevated', 'outline', 'filled', 'ghost'] as const).map(variant => (
          <Specimen key={variant} name={variant}>
            <Card variant={variant}>
              <Text>Two tickets</Text>
            </Card>
          </Specimen>
        ))}
        {(['sm', 'md', 'lg'] as const).map(size => (
          <Specimen key={size} name={size}>
            <Card size={size}>
              <Text>Two tickets</Text>
            </Card>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="ScrollView">
        <Specimen name="refreshes when it is pulled down">
          <Refreshed />
        </Specimen>
      </Specimens>
      <Specimens title="Divider">
        <Specimen name="horizontal" wide>
          <Divider />
        </Specimen>
        <Specimen name="vertical">
          <HStack h="$8" space="md">
            <Text>Two</Text>
            <Divider orientation="vertical" />
            <Text>tickets</Text>
          </HStack>
        </Specimen>
      </Specimens>
      <Specimens title="Center, and the shadows that every component takes">
        {(['1', '2', '3', '4', '5'] as const).map(shadow => (
          <Specimen key={shadow} name={`hardShadow ${shadow}`}>
            <Center hardShadow={shadow} w="$24" h="$16" m="$2" rounded="$md" bg="$white">
              <Text>{shadow}</Text>
            </Center>
          </Specimen>
        ))}
        {(['1', '2', '3', '4'] as const).map(shadow => (
          <Specimen key={shadow} name={`softShadow ${shadow}`}>
            <Center softShadow={shadow} w="$24" h="$16" m="$2" rounded="$md" bg="$white">
              <Text>{shadow}</Text>
            </Center>
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}

function Refreshed() {
  const [isRefreshing, setRefreshing] = useState(false);

  // The refresh control shows what it is told, so the flag has to go up here, or the indicator
  // would not stay. It comes down after 1000 milliseconds, and the lines are the same as before
  // because nothing is fetched.
  function refresh() {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1000);
  }

  return (
    <ScrollView
      w="$56"
      h="$24"
      bg="$bgLightRaised"
      contentContainerStyle={{ padding: 12 }}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {spaces.map(space => (
        <Text key={space}>Event {space}</Text>
      ))}
    </ScrollView>
  );
}

/**
 * Has a fixed size, so that what changes from one specimen to the next is the gap.
 */
const Brick = () => <Box w="$4" h="$4" bg="$backgroundLightInfo" />;
